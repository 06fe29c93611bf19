import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ConfirmDialog } from './ConfirmDialog';
import { useQuestions, type AskedQuestion } from './confirm';

/** Draws what `confirm` asks, one question after the other. Stands once, in the root layout. */
export function ConfirmHost() {
  const question = useQuestions(({ questions }) => questions[0]);
  return question ? <QuestionDialog key={question.id} question={question} /> : null;
}

function QuestionDialog({ question }: { question: AskedQuestion }) {
  const { t } = useTranslation();
  const [choice, setChoice] = useState<'confirm' | 'cancel'>();
  // The first press counts; the dialog takes presses until it has faded.
  const choose = (next: 'confirm' | 'cancel') => setChoice((current) => current ?? next);
  return (
    <ConfirmDialog
      visible={!choice}
      title={question.title}
      message={question.message}
      confirmLabel={question.confirmLabel ?? t('common.confirm')}
      cancelLabel={question.cancelLabel}
      destructive={question.destructive}
      onConfirm={() => choose('confirm')}
      onClose={() => choose('cancel')}
      onHidden={() => question.answer(choice === 'confirm')}
    />
  );
}
