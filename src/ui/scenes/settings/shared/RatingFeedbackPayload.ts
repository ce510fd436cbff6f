/** The first call counts: leaving the screen makes one too, without a text. */
export type RatingFeedbackPayload = { onFeedback: (feedback?: string) => void };
