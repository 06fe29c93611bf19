/*
 * Judges the merged values of two editors in two steps: first the form's usual validation, then
 * whether files added or removed on one side still fit the licence set on the other. The first
 * mistake found is returned, and undefined means none.
 */
import { canHostModFiles } from '@/contract/licenseRules';
import type { ModForEdit } from '@/contract/mod';
import { isEqual } from '@/frame/write/changes';
import { editDefaults } from './formDefaults';
import type { ScenarioFormValues } from './ScenarioFormValues';
import { type ScenarioMessage, validateScenario } from './validateScenario';

/** What keeps the changes of two people from being saved together, though each could save their own. */
export function mergedMistake(
  record: ModForEdit,
  own: ScenarioFormValues,
  merged: ScenarioFormValues,
): ScenarioMessage | undefined {
  const { isForeign, license } = record;
  const errors = validateScenario(merged, { isForeign, initialLicenseKey: license.key });
  if (!isEqual(errors, {})) return 'edit.form.fix_errors';
  const takesFiles = (values: ScenarioFormValues) => canHostModFiles(isForeign, values.license);
  // Compared in the shape of the form, since stored files may lack a size or type that
  // `editDefaults` fills in.
  const hasOtherFiles = !isEqual(merged.modFiles, editDefaults(record).modFiles);
  // Reported only if the own licence would have taken the files and the merged one doesn't.
  return hasOtherFiles && takesFiles(own) && !takesFiles(merged) ? 'edit.license.hosting_locked' : undefined;
}
