/*
 * Two screens that each show one page of a website, its address joined from a configured base and
 * a fixed path.
 */
import { SitePage } from '../../components/page/SitePage';
import { config } from '../../platform/app/config';

export function HelpCenter() {
  return <SitePage title="Bantuan" uri={`${config('INFO_SITE_URL')}/question`} />;
}

export function TermAndCondition() {
  const uri = `${config('PUBLIC_SITE_URL')}/syarat-dan-ketentuan`;
  return <SitePage title="Syarat dan Ketentuan" uri={uri} hides="header" />;
}
