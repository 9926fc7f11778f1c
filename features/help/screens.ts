export { About } from './AboutScreen';
export { Feedback } from './FeedbackScreen';
export { LegalAid } from './LegalAidScreen';
export { HelpCenter, TermAndCondition } from './SiteScreens';
