/*
 * Fits the shared page loader to slices that need the load's type: it is passed on with the
 * success action, and "loadmore" becomes the loader's `isMore`. "init" and "search" both count as
 * first pages.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { loadPage as load, MAY_BE_EMPTY, type PageLoad } from '../../../core/state/loadPage';
import type { LoadType } from '../types';

type PageActions<Page> = {
  start: () => UnknownAction;
  success: (page: Page, loadType: LoadType) => UnknownAction;
  failure: (message: string) => UnknownAction;
};

type Request<Page> = Pick<PageLoad<Page>, 'call' | 'last' | 'guard'> & { loadType: LoadType };

/** Loads a page whose slice goes by the load's type. */
export const loadPage = <Page extends object>(
  actions: PageActions<Page>,
  { loadType, ...request }: Request<Page>,
) =>
  load(
    { ...actions, success: (page: Page) => actions.success(page, loadType) },
    { ...MAY_BE_EMPTY, ...request, isMore: loadType === 'loadmore' },
  );
