/*
 * Stacks the form field examples in one column, top to bottom in the order written here; the
 * fragment adds no layout or state of its own.
 */
import { Choices } from './fields/Choices';
import { Dates } from './fields/Dates';
import { Dropdowns } from './fields/Dropdowns';
import { Steps } from './fields/Steps';
import { TaxInvoice } from './fields/TaxInvoice';
import { TextFields } from './fields/TextFields';

/** The fields of the forms, each in its states. */
export function FieldsSection() {
  return (
    <>
      <TextFields />
      <Choices />
      <Dropdowns />
      <Dates />
      <TaxInvoice />
      <Steps />
    </>
  );
}
