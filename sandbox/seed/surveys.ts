/** What the seller has answered when the app asked for a score. */
type SurveyAnswer = { rating: number; suggestion?: string };

export const surveys = (): SurveyAnswer[] => [];
