import { StyleSheet, View } from 'react-native';
import type { InitialsColorPair } from '~/ui/components/badges/getInitialsColorPair';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { ReceiverBadge } from './ReceiverBadge';

type Props = InitialsColorPair & { nameLabel?: string; numberLabel?: string; initials: string };

/** A tile for somebody whom the customer pays. */
export const UserBox = ({
  nameLabel,
  numberLabel,
  initials,
  backgroundColor,
  shadeColor,
  foregroundColor,
}: Props) => (
  <View style={[userBoxStyles.container, { backgroundColor }]}>
    <ReceiverBadge initials={initials} color={foregroundColor} backgroundColor={shadeColor} />
    {nameLabel ? (
      <TextPlain
        text={nameLabel}
        color={foregroundColor}
        fontWeight="bold"
        numberOfLines={1}
        style={styles.name}
      />
    ) : null}
    {numberLabel ? (
      <TextNumber text={numberLabel} color={foregroundColor} style={styles.text} />
    ) : null}
  </View>
);

export const userBoxStyles = StyleSheet.create({
  container: {
    width: 138,
    height: 134,
    padding: 10,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    ...createDropShadow(undefined, { elevation: 2 }),
  },
});

const styles = StyleSheet.create({
  name: { textAlign: 'center', marginTop: 10 },
  text: { textAlign: 'center' },
});
