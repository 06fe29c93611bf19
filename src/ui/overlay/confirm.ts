import { create } from 'zustand';

export interface Question {
  title: string;
  message?: string;
  confirmLabel?: string;
  cancelLabel?: string;
  destructive?: boolean;
}

export interface AskedQuestion extends Question {
  id: number;
  answer: (isConfirmed: boolean) => void;
}

/** What waits for an answer, the one on screen first. `ConfirmHost` draws it. */
export const useQuestions = create<{ questions: readonly AskedQuestion[] }>(() => ({ questions: [] }));

let lastId = 0;

/** Asks, and answers once the dialog has gone: true only when confirmed. */
export function confirm(question: Question): Promise<boolean> {
  // On a slow phone a second tap comes before the dialog covers the button. It asks nothing new.
  const isAsked = useQuestions
    .getState()
    .questions.some(({ title, message }) => title === question.title && message === question.message);
  if (isAsked) return Promise.resolve(false);

  const id = ++lastId;
  return new Promise((resolve) => {
    function answer(isConfirmed: boolean) {
      useQuestions.setState(({ questions }) => ({ questions: questions.filter((other) => other.id !== id) }));
      resolve(isConfirmed);
    }
    useQuestions.setState(({ questions }) => ({ questions: [...questions, { ...question, id, answer }] }));
  });
}
