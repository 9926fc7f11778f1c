/** One version of the terms or of the privacy policy; `content` is HTML. */
type TermsText = { content?: string; version?: string; type?: string };

/** What the signed-in user has agreed to, with the current texts. */
export type TncStatus = {
  is_tnc_agree?: boolean;
  is_privacy_policy_agree?: boolean;
  tnc_content?: TermsText;
  privacy_policy_content?: TermsText;
};

export type TermsAgreement = {
  is_agree?: boolean;
  tnc_version?: string;
  privacy_policy_version?: string;
  type?: string;
};

export type FullTerms = { tnc?: TermsText; privacy_policy?: TermsText };
