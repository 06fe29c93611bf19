import type { ParseKeys } from 'i18next';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

type Problem = ParseKeys | false;

/** The service's own rule. Its validator would make the app half a megabyte larger. */
const EMAIL = /^([\w'+-]+\.)*[\w'+-]*[\w+-]@([a-z0-9][a-z0-9-]*\.)+[a-z]{2,}$/i;

export const emailProblem = (email: string): Problem => !EMAIL.test(email) && 'validation.email.invalid';

export const passwordProblem = (password: string): Problem => password.length < 6 && 'validation.password.minLength';

/** Keeps quiet while people fill in a form, and says what is wrong from the first press of its button on. */
export function useFieldProblems<Field extends string>(problems: Record<Field, Problem>) {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);
  const isFine = Object.values(problems).every((problem) => !problem);
  return {
    problemOf(field: Field) {
      const problem: Problem = isShown && problems[field];
      return problem ? t(problem) : undefined;
    },
    /** Whether the form may be sent. */
    check() {
      setIsShown(!isFine);
      return isFine;
    },
  };
}
