import { z } from 'zod';
import { emailProblem } from './fieldRules';

test.each([
  'reader@example.com',
  "o'hara+dice_1@mail.example.co.uk",
  'R.Reader-2@EXAMPLE.com',
  '',
  'reader',
  'reader@example',
  'reader@example.c',
  ' reader@example.com',
  '.reader@example.com',
  'reader.@example.com',
  'rea..der@example.com',
  "reader'@example.com",
  'reader@-example.com',
  'reader@exa_mple.com',
  '読者@example.com',
])('"%s" passes here exactly when the service takes it', (email) => {
  expect(emailProblem(email) === false).toBe(z.email().safeParse(email).success);
});
