import { StyleSheet, View } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextComp } from '~/ui/components/text/TextComp';
import { TextNumber } from '~/ui/components/text/TextNumber';
import {
  getAccountHeaderMotion,
  getSupertitleFontSize,
  getTitleFontSize,
} from './accountHeaderMotion';
import {
  FadingLine,
  HeaderTextBlock,
  type HeaderTextProps,
  ShrinkingLine,
  useHeaderTextPaddingTop,
} from './HeaderTextBlock';

type Props = HeaderTextProps & {
  /** The balance. */
  title: string;
  accountNumberFormatted: string;
  /** Another balance. */
  subtitle?: string;
  showSubtitle?: boolean;
};

const { superTitle } = obtainFunctionalTestElements(SceneType.ACCOUNT);

/** Name, number and balances of an account. */
export const AccountHeaderContent = ({
  title,
  accountNumberFormatted,
  subtitle,
  showSubtitle = false,
  ...blockProps
}: Props) => {
  const { animatedTranslateY, headerHeight, headerHeightExtended, supertitle } = blockProps;
  const distance = headerHeightExtended - headerHeight;
  const supertitleFontSize = getSupertitleFontSize(supertitle);
  const motion = useDerivedValue(() =>
    getAccountHeaderMotion(animatedTranslateY.get(), distance, supertitleFontSize),
  );
  const { color } = blockProps.colorPairBrandVariation.fg;
  const fontSize = getTitleFontSize(title);
  return (
    <HeaderTextBlock
      {...blockProps}
      motion={motion}
      paddingTop={useHeaderTextPaddingTop(supertitle)}
      testID={superTitle}
      sideSpace={96}
    >
      <FadingLine motion={motion} shift="numberShift">
        <TextNumber
          text={accountNumberFormatted}
          fontSize={11}
          color={color}
          lineItem={false}
          style={styles.number}
        />
      </FadingLine>
      <ShrinkingLine
        motion={motion}
        scale="titleScale"
        shift="titleShift"
        large={
          <TextBrand
            text={title}
            fontSizeName="bear"
            color={color}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.title, { fontSize }]}
          />
        }
        small={
          <TextComp
            text={title}
            fontSize={fontSize}
            fontWeight="black"
            color={color}
            numberOfLines={1}
          />
        }
      />
      <View style={styles.lastLine}>
        {showSubtitle && subtitle ? (
          <FadingLine motion={motion} shift="lastLineShift">
            <TextComp text={subtitle} fontSize={11} color={color} numberOfLines={1} />
          </FadingLine>
        ) : null}
      </View>
    </HeaderTextBlock>
  );
};

const styles = StyleSheet.create({
  number: { paddingTop: 14 },
  title: { paddingHorizontal: 20 },
  lastLine: { height: 13, marginTop: 1 },
});
