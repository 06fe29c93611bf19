import { z } from 'zod';
import { fileExtension, isPlayLogFileName } from './playLogName';
import { httpsUrl } from './webUrlSchema';

/** An uploaded log. Its name must tell truly what lies behind its address. */
export const playLogFileSchema = z
  .object({
    url: httpsUrl.max(2000),
    name: z.string().trim().min(1).max(200),
    size: z.int().min(0),
  })
  .refine((file) => isPlayLogFileName(file.name) && urlExtension(file.url) === fileExtension(file.name), {
    error: 'Not a log file',
  });
export type PlayLogFile = z.infer<typeof playLogFileSchema>;

function urlExtension(url: string): string | null {
  return URL.canParse(url) ? fileExtension(new URL(url).pathname) : null;
}
