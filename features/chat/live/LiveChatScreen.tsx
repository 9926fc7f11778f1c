import { Page } from '../../../components/page/Page';

/** A bar alone: nothing leads here yet, and `LiveChatJS` isn't shown. */
export const LiveChat = () => <Page white title="Live Chat" scrolls={false} />;
