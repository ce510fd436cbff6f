import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { BadgeButton } from '~/ui/components/badges/BadgeButton';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { BadgeImage } from '~/ui/components/badges/BadgeImage';
import { BadgeInitials } from '~/ui/components/badges/BadgeInitials';
import { type BadgeSize, badgeSizeMap } from '~/ui/components/badges/badgeSizes';
import { CountBadge } from '~/ui/components/badges/CountBadge';
import { colorPairInitials } from '~/ui/components/badges/colorPairInitials';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { SampleRow } from '~/ui-catalog/kit/SampleRows';
import { missingPicture, samplePicture } from '~/ui-catalog/kit/samplePictures';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { Toggle } from '~/ui-catalog/kit/stateHolders';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const sizes = Object.keys(badgeSizeMap) as BadgeSize[];

const InitialsSamples = () => {
  const { backgroundColor, foregroundColor } = colorPairInitials('KH');
  const pair = { backgroundColor, color: foregroundColor };
  const plain = {
    active: true,
    backgroundColor: 'white',
    color: colorScheme.foregroundColors.dark.color,
  };
  return (
    <>
      <SampleRow>
        <BadgeInitials initials="TM" showNotifications {...plain} />
        <BadgeInitials initials="KH" {...plain} />
        <BadgeInitials initials="TM" />
        <BadgeInitials initials="KH" {...pair} />
      </SampleRow>
      <SampleRow>
        <BadgeInitials initials="TM" size="small" />
        <BadgeInitials initials="KH" size="small" {...pair} />
        <BadgeInitials initials="TM" size="tiny" />
        <BadgeInitials initials="KH" size="tiny" {...pair} />
      </SampleRow>
    </>
  );
};

const ImageSamples = () => (
  <>
    <SampleRow>
      {sizes.map((size) => (
        <View key={size} style={styles.captioned}>
          <TextPlain text={size} fontSize={13} style={styles.caption} />
          <BadgeImage source={samplePicture} size={size} />
        </View>
      ))}
    </SampleRow>
    <SampleRow>
      {sizes.map((size) => (
        <BadgeImage key={size} source={missingPicture} size={size} />
      ))}
    </SampleRow>
    <SampleRow>
      <BadgeImage source={samplePicture} active />
      <BadgeImage source={samplePicture} active size="small" />
      <BadgeImage source={missingPicture} active />
      <BadgeImage source={missingPicture} active size="small" />
    </SampleRow>
  </>
);

const TickedPair = (props: Pick<ComponentProps<typeof BadgeImage>, 'active' | 'size'>) => (
  <SampleRow>
    <BadgeImage source={samplePicture} activeCheckmark {...props} />
    <BadgeIcon icon80Name="message" activeCheckmark {...props} />
  </SampleRow>
);

export const UICatalogBadges = () => {
  const { brandColors, spotColors, foregroundColors } = colorScheme;
  return (
    <CatalogPage>
      <UICatalogSection text="BadgeIcon">
        <SampleRow>
          <BadgeIcon icon80Name="arrowAway" active={false} />
          <BadgeIcon icon80Name="message" active />
          <BadgeIcon icon80Name="message" active={false} size="small" />
          <BadgeIcon icon80Name="message" active size="small" />
          <BadgeIcon icon80Name="message" active size="tiny" />
        </SampleRow>
        <SampleRow>
          <BadgeIcon icon80Name="message" active showNotifications />
        </SampleRow>
        <SampleRow>
          <BadgeIcon
            icon80Name="message"
            active
            showNotifications
            backgroundColor={brandColors.brand3.bg.color}
          />
        </SampleRow>
      </UICatalogSection>
      <UICatalogSection text="BadgeInitials">
        <InitialsSamples />
      </UICatalogSection>
      <UICatalogSection text="BadgeImage">
        <ImageSamples />
      </UICatalogSection>
      <UICatalogSection text="Badge with checkmark">
        <Toggle>
          {(isSelected, toggle) => (
            <>
              <TickedPair active={isSelected} />
              <TickedPair active={isSelected} size="small" />
              <ButtonShy title="toggle" onPress={toggle} />
            </>
          )}
        </Toggle>
      </UICatalogSection>
      <UICatalogSection text="BadgeIcon" style={styles.even}>
        <BadgeButton title="Spær kort" onPress={doNothing}>
          <BadgeIcon icon80Name="stop" color={spotColors.red.color} size="small" />
        </BadgeButton>
        <BadgeButton title="Handlinger" onPress={doNothing}>
          <BadgeIcon
            icon80Name="threeDotsVertical"
            color={foregroundColors.dark.color}
            size="small"
          />
        </BadgeButton>
      </UICatalogSection>
      <UICatalogSection text="CountBadge" style={styles.even}>
        {[1, 12, 123, 1234].map((count) => (
          <CountBadge key={count} count={count} />
        ))}
      </UICatalogSection>
    </CatalogPage>
  );
};

const styles = StyleSheet.create({
  captioned: { alignItems: 'center', gap: 6 },
  caption: { textAlign: 'center' },
  even: { flexDirection: 'row', justifyContent: 'space-evenly', padding: 20 },
});
