import { useEffect } from 'react';
import { hostNotices } from '../../foundation/notices';
import { NoticeLayer } from './NoticeLayer';
import {
  clearBoard,
  hide,
  hidePassing,
  hideToasts,
  setBodies,
  show,
  type ToastBodies,
} from './noticeBoard';

/** Renders every short message. Mounted once, after the screens, so that it lies over them. */
export function NoticeHost({ renderToastType }: { renderToastType: ToastBodies }) {
  useEffect(() => setBodies(renderToastType), [renderToastType]);
  useEffect(() => {
    const leave = hostNotices({ show, hideToasts, hide, hidePassing });
    return () => {
      leave();
      clearBoard();
    };
  }, []);
  return <NoticeLayer />;
}
