import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsUploading } from '@/frame/upload/useIsUploading';
import { Button } from './Button';

/** Sends what a form holds. While a file is on its way it waits for that, and says so. */
export function SendButton({ disabled, children, ...props }: ComponentProps<typeof Button>) {
  const { t } = useTranslation();
  const isUploading = useIsUploading();
  return (
    <Button {...props} disabled={disabled || isUploading}>
      {isUploading ? t('common.uploading') : children}
    </Button>
  );
}
