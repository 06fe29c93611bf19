import { cn } from './cn';

type Variants = Record<string, Record<string, string>>;
type Choice<Options> = keyof Options extends 'true' | 'false' ? boolean : keyof Options;
type Choices<Table extends Variants> = { [Name in keyof Table]?: Choice<Table[Name]> };

interface Look<Table extends Variants> {
  base: string;
  variants: Table;
  defaultVariants?: Choices<Table>;
}

/** The looks of a component as a table: gives the class list for a choice of variants, later rows winning. */
export function tv<Table extends Variants>({ base, variants, defaultVariants }: Look<Table>) {
  return (choices: Choices<Table> = {}) =>
    cn(
      base,
      Object.entries(variants).map(([name, options]) => options[String(choices[name] ?? defaultVariants?.[name])]),
    );
}
