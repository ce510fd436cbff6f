import { StyleSheet, View } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';
import { TextComp } from '~/ui/components/text/TextComp';
import { TextPlain } from '~/ui/components/text/TextPlain';
import {
  BULK_SELECTION_PADDING,
  getBulkSelectionHeaderMotion,
  getSupertitleFontSize,
} from '~/ui/scenes/accounts/shared/account-header/accountHeaderMotion';
import {
  FadingLine,
  HeaderTextBlock,
  type HeaderTextProps,
  ShrinkingLine,
  useHeaderTextPaddingTop,
} from '~/ui/scenes/accounts/shared/account-header/HeaderTextBlock';

type Props = HeaderTextProps & {
  /** The account's name. */
  title: string;
  /** The balance. */
  amountFormatted: string;
};

/** Takes the place of the account's texts while bookings are being selected. */
export const AccountHeaderBulkSelectionContent = ({
  title,
  amountFormatted,
  ...blockProps
}: Props) => {
  const { animatedTranslateY, headerHeight, headerHeightExtended, supertitle } = blockProps;
  const distance = headerHeightExtended - headerHeight;
  const supertitleFontSize = getSupertitleFontSize(supertitle);
  const motion = useDerivedValue(() =>
    getBulkSelectionHeaderMotion(animatedTranslateY.get(), distance, supertitleFontSize),
  );
  const titleProps = {
    text: title,
    fontSize: 14,
    color: blockProps.colorPairBrandVariation.fg.color,
    numberOfLines: 1,
  };
  return (
    <HeaderTextBlock
      {...blockProps}
      motion={motion}
      paddingTop={useHeaderTextPaddingTop(supertitle) + BULK_SELECTION_PADDING}
      sideSpace={20}
      smallFontWeight="bold"
    >
      <View style={styles.title}>
        <ShrinkingLine
          motion={motion}
          scale="titleScale"
          shift="titleShift"
          large={<TextPlain {...titleProps} fontWeight="bold" />}
          small={<TextPlain {...titleProps} />}
        />
      </View>
      <View style={styles.lastLine}>
        <FadingLine motion={motion} shift="lastLineShift">
          <TextComp
            text={amountFormatted}
            fontSize={11}
            color={titleProps.color}
            numberOfLines={1}
          />
        </FadingLine>
      </View>
    </HeaderTextBlock>
  );
};

const styles = StyleSheet.create({
  title: { marginTop: 10, paddingHorizontal: 20 },
  lastLine: { height: 13, marginTop: 10 },
});
