import { BasicSection } from './BasicSection';
import { DescriptionSection, GameDetailsSection, HandoutsSection, MediaSection } from './DetailSections';
import { LicenseSection } from './LicenseSection';
import type { SectionProps } from './SectionProps';

/** All there is to say about a scenario, within a `FormArea`. It keeps nothing itself. */
export function ScenarioForm(props: SectionProps) {
  const { kind } = props;
  return (
    <>
      <BasicSection {...props} />
      <DescriptionSection />
      <GameDetailsSection {...props} />
      {kind === 'edit' && <HandoutsSection />}
      <MediaSection {...props} />
      {kind !== 'contribute' && <LicenseSection {...props} />}
    </>
  );
}
