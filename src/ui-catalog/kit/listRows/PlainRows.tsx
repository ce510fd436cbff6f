/*
 * Shows the basic list row in its variants: with one value, several values or an empty list, and
 * with subtitle, icon, badge or disabled state. The rows are fixed apart from the first, which
 * changes between value and placeholder when pressed. Neighbouring samples often differ in a
 * single property, so that its effect can be seen by comparing them.
 */
import { ListRow } from '~/ui/components/list-rows/ListRow';
import { ListRowToggleIcon } from '~/ui/components/list-rows/ListRowToggleIcon';
import { samplePicture } from '../samplePictures';
import { longTitle } from '../sampleTexts';
import { Toggle } from '../stateHolders';
import { UICatalogSection } from '../UICatalogSection';

/**
 * The Toggle wraps just the first row, so pressing it does not involve the rest. With isOn true
 * that row gets "Has value"; with false it gets undefined, not an empty string, and is left with
 * its placeholder. The empty value list further down is a separate case, since an empty array is
 * still a value that the row must handle.
 */
export const PlainRows = () => (
  <UICatalogSection text="ListRow">
    <Toggle>
      {(isOn, flip) => (
        <ListRowToggleIcon
          title="Toggle placeholder/value"
          onPress={flip}
          active={isOn}
          activeIcon="flagFill"
          inactiveIcon="flagStroke"
          value={isOn ? 'Has value' : undefined}
          placeholder="Placeholder text (toggle flag)"
        />
      )}
    </Toggle>
    <ListRow title="ListRow" />
    <ListRow title="ListRow stretchBorder" stretchBorder />
    <ListRow title="ListRow with value" stretchBorder value="Værdi" />
    <ListRow
      title="ListRow with sub value"
      stretchBorder
      value="Værdi"
      subValueLabel="Note til værdi"
    />
    <ListRow
      title="ListRow with multiple values"
      stretchBorder
      value={['Værdi 1', 'Værdi 2', 'Værdi 3']}
    />
    <ListRow title="ListRow with empty value list" stretchBorder value={[]} />
    <ListRow title="ListRow" subtitle="Subtitle velit nulla consectetur" />
    <ListRow title="ListRow disabled" disabled />
    <ListRow title="ListRow with titleIcon" titleIcon="document" />
    <ListRow title="ListRow with titleIcon (disabled)" titleIcon="document" disabled />
    <ListRow title={longTitle} titleIcon="document" />
    <ListRow title="ListRow with titleBadge icon" titleBadge titleIcon="document" />
    <ListRow title="ListRow with titleBadge icon" titleBadge titleIcon="document" disabled />
    <ListRow
      title="ListRow with titleBadge icon"
      titleBadge
      titleIcon="document"
      titleBadgeUrl={samplePicture}
    />
    <ListRow
      title="ListRow with titleBadge image (disabled)"
      titleBadge
      titleIcon="document"
      titleBadgeUrl={samplePicture}
      disabled
    />
  </UICatalogSection>
);
