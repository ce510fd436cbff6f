/*
 * Shows rows that react to a press, in three groups: plain touch rows, rows that lead to another
 * screen, and rows with an icon that can be pressed separately. The first group shares one Toggle,
 * so that a press has a visible result. The others get handlers that change no state here, as
 * their look is what matters.
 */
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { ListRowTouch } from '~/ui/components/list-rows/ListRowTouch';
import { ListRowTouchIcon } from '~/ui/components/list-rows/ListRowTouchIcon';
import { samplePicture } from '../samplePictures';
import { doNothing, longTitle } from '../sampleTexts';
import { Toggle } from '../stateHolders';
import { UICatalogSection } from '../UICatalogSection';

/**
 * Gives an icon and a picture address together with the badge, so the rows that spread it differ
 * just in title and disabled state.
 */
const badge = { titleBadge: true, titleIcon: 'document', titleBadgeUrl: samplePicture } as const;
/**
 * Named like the properties they fill, so that each row shows at a glance which of the two
 * handlers it was given.
 */
const onPress = doNothing;
const onIconPress = doNothing;

/**
 * Every group includes a disabled row that still gets its handler, so the disabled state is tested
 * with a handler in place.
 */
export const TouchRows = () => (
  <>
    <UICatalogSection text="ListRowTouch">
      <Toggle>
        {(isOn, flip) => {
          // Computed inside the child function, so it follows the state: a flip turns "Toggle:
          // OFF" into "Toggle: ON" in each row that uses it.
          const title = `ListRowTouch -> Toggle: ${isOn ? 'ON' : 'OFF'}`;
          // All five rows flip the same value, so pressing one changes the title of the first
          // four. The last has a fixed title and shows its effect on the others.
          return (
            <>
              <ListRowTouch title={title} onPress={flip} />
              <ListRowTouch title={title} onPress={flip} disabled />
              <ListRowTouch title={title} onPress={flip} titleIcon="company" />
              <ListRowTouch title={title} onPress={flip} titleIcon="company" disabled />
              <ListRowTouch title={longTitle} onPress={flip} titleIcon="document" />
            </>
          );
        }}
      </Toggle>
    </UICatalogSection>
    <UICatalogSection text="ListRowStackNavigator">
      <ListRowStackNavigator title="ListRowStackNavigator" onPress={onPress} />
      <ListRowStackNavigator title="ListRowStackNavigator" titleIcon="mail" onPress={onPress} />
      <ListRowStackNavigator title="ListRowStackNavigator (disabled)" disabled onPress={onPress} />
      <ListRowStackNavigator title={longTitle} onPress={onPress} />
      <ListRowStackNavigator title="ListRow with titleBadge icon" {...badge} onPress={onPress} />
      <ListRowStackNavigator
        title="ListRow with titleBadge image (disabled)"
        {...badge}
        disabled
        onPress={onPress}
      />
      <ListRowStackNavigator
        title="ListRow with titleBadge icon and long overflowing title "
        {...badge}
        onPress={onPress}
      />
    </UICatalogSection>
    <UICatalogSection text="ListRowTouchIcon">
      <ListRowTouchIcon title="ListRowTouchIcon" iconName="arrowReturn" onPress={onPress} />
      <ListRowTouchIcon
        title="ListRowTouchIcon disabled"
        iconName="payment"
        disabled
        onPress={onPress}
      />
      {[false, true].map((disabled) => {
        // One pass for enabled and one for disabled rows: two passes of three give six samples,
        // the enabled ones first.
        const icon = { iconName: 'arrowReturn', disabled } as const;
        // Covers the three ways to give handlers: the row alone, the icon alone, and both. The
        // rows come as an array, so each needs a key; the name of the case tells them apart within
        // a pass, and the disabled flag across the two.
        return [
          <ListRowTouchIcon
            key={`row ${disabled}`}
            {...icon}
            title="ListRowTouchIcon onPress only"
            onPress={onPress}
          />,
          <ListRowTouchIcon
            key={`icon ${disabled}`}
            {...icon}
            title="ListRowTouchIcon onIconPress only"
            onIconPress={onIconPress}
          />,
          <ListRowTouchIcon
            key={`both ${disabled}`}
            {...icon}
            title="ListRowTouchIcon onIconPress and onPress"
            onIconPress={onIconPress}
            onPress={onPress}
          />,
        ];
      })}
      <ListRowTouchIcon
        title="A very long title that will be shown in two lines because it is sooooo long"
        titleAllowTwoLines
        iconName="arrowReturn"
        onIconPress={onIconPress}
        onPress={onPress}
      />
    </UICatalogSection>
  </>
);
