/** What a check says of one value; a valid one has no message. */
export type ValidationResult = { error: boolean; message: string };

export const VALID: Readonly<ValidationResult> = { error: false, message: '' };

type Check = readonly [fails: boolean, message: string];

const failed = (check: Check | undefined) => (check ? { error: true, message: check[1] } : VALID);

/** Of several failing checks the last one speaks. */
export function lastFailing(...checks: Check[]): ValidationResult {
  return failed(checks.findLast(([fails]) => fails));
}

export function firstFailing(...checks: Check[]): ValidationResult {
  return failed(checks.find(([fails]) => fails));
}
