type Given<Input> = { [Key in keyof Input]?: Exclude<Input[Key], undefined> };

/**
 * The fields that were really sent: where absent means "leave it", an undefined one must not overwrite
 * anything.
 */
export function given<Input extends object>(input: Input): Given<Input> {
  return Object.fromEntries(Object.entries(input).filter(([, value]) => value !== undefined)) as Given<Input>;
}
