import type { ReactNode } from 'react';
import { AppList, type AppListProps } from '../list/AppList';
import { Page, type PageProps } from './Page';

type PageParts = 'title' | 'header' | 'actions' | 'onBack' | 'borderless' | 'footer';

type ListPageProps<Row> = Pick<PageProps, PageParts> &
  AppListProps<Row> & {
    /** Stays above the rows while they scroll: a search field, filters. */
    children?: ReactNode;
  };

/** A screen that is one list. */
export function ListPage<Row>(props: ListPageProps<Row>) {
  const { title, header, actions, onBack, borderless, footer, children, ...list } = props;
  return (
    <Page {...{ title, header, actions, onBack, borderless, footer }} scrolls={false}>
      {children}
      <AppList {...list} />
    </Page>
  );
}
