import { z } from 'zod';

/** An absolute http or https address. */
export const webUrlSchema = z.url({ protocol: z.regexes.httpProtocol });

// The parser alone would also take "https:host", which links elsewhere when a page resolves it.
export const httpsUrl = z.url({ protocol: /^https$/ }).regex(/^https:\/\//i, 'Invalid URL');
