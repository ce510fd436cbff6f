/*
 * Shows rows that can be switched on and off: with an icon, with a checkbox and with a switch.
 * Each row has its own Toggle, which supplies the value and the function that flips it. Since
 * these samples give Toggle no starting value, rows that should begin in the opposite state invert
 * the value when they read it.
 */
import { ListRowCheckbox } from '~/ui/components/list-rows/ListRowCheckbox';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
import { ListRowToggleIcon } from '~/ui/components/list-rows/ListRowToggleIcon';
import { Toggle } from '../stateHolders';
import { UICatalogSection } from '../UICatalogSection';

/**
 * Spread into a row as a pair, so a sample has both icons or neither.
 */
const flag = { activeIcon: 'flagFill', inactiveIcon: 'flagStroke' } as const;

/**
 * Title and isInverted together form the key, so that pair must be unique in the list; the titles
 * alone repeat. Spreading undefined icons adds no properties, which leaves the row to its
 * defaults.
 */
const iconSamples = [
  { title: 'Toggle with inactive icon', isInverted: false, icons: flag },
  { title: 'Toggle with inactive icon', isInverted: true, icons: flag },
  { title: 'Toggle without inactive icon', isInverted: true, icons: undefined },
  { title: 'Toggle without inactive icon', isInverted: false, icons: undefined },
];

/**
 * The same key rule holds here: "Checkbox false" and "Checkbox true" tell the first two apart.
 */
const checkboxSamples = [
  { title: 'Checkbox', isInverted: false, disabled: false },
  { title: 'Checkbox', isInverted: true, disabled: false },
  { title: 'Checkbox inactive disabled', isInverted: false, disabled: true },
  { title: 'Checkbox active disabled', isInverted: true, disabled: true },
];

/**
 * The comparison value !== isInverted works as an exclusive or. With value false, a plain sample
 * gives false and an inverted one true; after a flip to true they give true and false. The handler
 * stays the same for both, as it flips the stored value and not the shown one. The disabled icon
 * row ignores the value and is active throughout.
 */
export const ToggleRows = () => (
  <>
    <UICatalogSection text="ListRowToggleIcon">
      {iconSamples.map(({ title, isInverted, icons }) => (
        <Toggle key={`${title} ${isInverted}`}>
          {(value, flip) => (
            <ListRowToggleIcon
              title={title}
              active={value !== isInverted}
              onPress={flip}
              {...icons}
            />
          )}
        </Toggle>
      ))}
      <Toggle>
        {(_, flip) => (
          <ListRowToggleIcon
            title="Disabled"
            active
            disabled
            activeIcon="starFill"
            onPress={flip}
          />
        )}
      </Toggle>
    </UICatalogSection>
    <UICatalogSection text="ListRowCheckbox">
      {checkboxSamples.map(({ title, isInverted, disabled }) => (
        <Toggle key={`${title} ${isInverted}`}>
          {(value, flip) => (
            <ListRowCheckbox
              title={title}
              active={value !== isInverted}
              disabled={disabled}
              onPress={flip}
            />
          )}
        </Toggle>
      ))}
    </UICatalogSection>
    <UICatalogSection text="ListRowSwitch">
      <Toggle>
        {(value, flip) => (
          <ListRowSwitch title="ListRowSwitch" value={value} onValueChange={flip} />
        )}
      </Toggle>
      <Toggle>
        {(value, flip) => (
          <ListRowSwitch
            title="ListRowSwitch disabled"
            value={!value}
            onValueChange={flip}
            disabled
          />
        )}
      </Toggle>
    </UICatalogSection>
  </>
);
