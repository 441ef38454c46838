/** Marks a question or a notice, which takes no step back: it waits for one of its buttons. */
export const QUESTION_CLASS = 'zov-question';

/** What opens by itself would cover an open question. */
export async function untilAnswered(): Promise<void> {
  const questions = document.querySelectorAll<HTMLIonModalElement>(`ion-modal.${QUESTION_CLASS}`);
  await Promise.all([...questions].map((question) => question.onDidDismiss()));
}
