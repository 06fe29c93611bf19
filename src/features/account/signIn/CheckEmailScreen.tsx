import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { useTextParam } from '@/frame/links/routeParams';
import { Button } from '@/ui/Button';
import { showError } from '@/ui/overlay/showError';
import { MailSent } from './MailSent';
import { useMagicLink } from './useMagicLink';

/** After signing up: the mailed link goes on from here. It can be had once more. */
export function CheckEmailScreen() {
  const { t } = useTranslation();
  const email = useTextParam('email') ?? '';
  const resending = useMutation({ mutationFn: useMagicLink(), onError: showError });
  return (
    <MailSent text={t('auth.checkEmailDescription', { email })}>
      <Button
        variant="outline"
        pill
        isLoading={resending.isPending}
        disabled={resending.isSuccess}
        onPress={() => email && resending.mutate(email)}
      >
        {t(resending.isSuccess ? 'auth.resent' : 'auth.resend')}
      </Button>
    </MailSent>
  );
}
