import type { ComponentRef, Ref } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { ListBoxCheckmarkView } from '~/ui/components/list-boxes/ListBoxCheckmarkView';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { PaymentItemDisplayModel } from './describePaymentItem';

const MENU_WIDTH = 44;
/** A status can hold advice. With amount and date, the box has no room for more. */
const STATUS_LINES = 4;

/** Account numbers get smaller until they fit. Names are cut: long ones couldn't be read. */
const hasLetters = (title: string) => /\p{L}/u.test(title);

type Props = {
  model: PaymentItemDisplayModel;
  active?: boolean;
  /** Without it the row can't be selected, and shows the item's icon. */
  onPress?: () => void;
  /** Shows more about it. */
  onOpen?: () => void;
  onContextMenuPress?: () => void;
  contextMenuLabel?: string;
  menuRef?: Ref<ComponentRef<typeof TouchableOpacity>>;
  /** In a list of what is being approved. */
  isSummary?: boolean;
};

export const OutboxPaymentListItem = ({
  model,
  active = false,
  onPress,
  onOpen,
  onContextMenuPress,
  contextMenuLabel,
  menuRef,
  isSummary = false,
}: Props) => {
  const { title, subtitle, amount, date, icon, paymentTypeLabel, status, highlightStatus } = model;
  // Many payments come from one account: its number alone wouldn't tell them apart.
  const spokenName = [paymentTypeLabel, title, subtitle, amount, date].filter(Boolean).join(', ');
  const textsStyle = [styles.texts, { paddingRight: onContextMenuPress ? 42 : 30 }];
  const texts = (
    <>
      <View style={styles.left}>
        <TextPlain text={paymentTypeLabel} fontSize={13} numberOfLines={1} />
        <TextPlain
          text={title}
          fontSize={14}
          fontWeight="black"
          numberOfLines={1}
          adjustsFontSizeToFit={!hasLetters(title)}
        />
        <TextPlain text={subtitle} fontSize={13} numberOfLines={2} />
      </View>
      <View style={styles.right}>
        <TextPlain
          text={status}
          fontSize={13}
          numberOfLines={STATUS_LINES}
          style={styles.status}
          color={highlightStatus ? colorScheme.spotColors.red.color : undefined}
        />
        <TextPlain text={amount} fontSize={13} fontWeight="black" />
        {date ? <TextPlain text={date} fontSize={13} /> : null}
      </View>
    </>
  );
  return (
    <ListBoxBackground
      showDropShadow={!!onPress}
      backgroundColor={isSummary ? colorScheme.mutedColors.mute2.bg.color : undefined}
    >
      <ListBoxCheckmarkView
        active={active}
        hideCheckmark={!onPress}
        onPress={onPress}
        icon={icon}
        accessibilityLabel={spokenName}
      >
        {onOpen ? (
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={ACTIVE_OPACITY}
            onPress={onOpen}
            style={textsStyle}
          >
            {texts}
          </TouchableOpacity>
        ) : (
          // Phones would read a button at rest as one that is dimmed.
          <View accessible style={textsStyle}>
            {texts}
          </View>
        )}
      </ListBoxCheckmarkView>
      {onContextMenuPress && (
        <TouchableOpacity
          ref={menuRef}
          accessibilityRole="button"
          accessibilityLabel={[contextMenuLabel, spokenName].filter(Boolean).join(', ')}
          onPress={onContextMenuPress}
          style={styles.menu}
        >
          <Icon80 name="threeDotsVertical" />
        </TouchableOpacity>
      )}
    </ListBoxBackground>
  );
};

const styles = StyleSheet.create({
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 10,
    gap: 10,
  },
  left: { flex: 1 },
  status: { textAlign: 'right' },
  right: { alignItems: 'flex-end', maxWidth: '50%' },
  menu: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: MENU_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
