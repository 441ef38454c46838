/** Marks a question or a notice, which takes no step back: it waits for one of its buttons. */
export const QUESTION_CLASS = 'zov-question';
