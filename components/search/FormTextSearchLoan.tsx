import { OwnTextSearch, type FormTextSearchLoanProps } from './FormTextSearch';

/** The icon is at the right, and the text is reported after a whole second. */
export function FormTextSearchLoan(props: FormTextSearchLoanProps) {
  return <OwnTextSearch {...props} delay={1000} icon="right" />;
}
