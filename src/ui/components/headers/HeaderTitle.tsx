import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from '~/base/config/deviceInfo';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NavigationContextConnect } from '~/core/navigation/NavigationContextConnect';
import { NavigationHeaderUI } from '~/ui/components/headers/NavigationHeaderUI';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';

type HeaderTitleProps = {
  title?: string;
  subtitle?: string;
  subtitleNumberStyle?: boolean;
  color?: string;
  renderBefore?: () => ReactNode;
};

export const HeaderTitle = ({
  title,
  subtitle,
  subtitleNumberStyle,
  color,
  renderBefore,
}: HeaderTitleProps) => {
  // Android reads title and subtitle together.
  const isReadTogether = isAndroid() && Boolean(title);
  const Subtitle = subtitleNumberStyle ? TextNumber : TextPlain;
  return (
    <View
      pointerEvents="none"
      accessible={isReadTogether}
      accessibilityRole={isReadTogether ? 'header' : undefined}
    >
      <NavigationHeaderUI style={styles.box}>
        <View style={styles.row}>
          {renderBefore?.()}
          <TextBrand
            fontSizeName="rabbit"
            text={title}
            color={color}
            numberOfLines={1}
            adjustsFontSizeToFit
          />
        </View>
        {subtitle ? (
          <Subtitle text={subtitle} color={color} fontSize={13} style={styles.subtitle} />
        ) : null}
      </NavigationHeaderUI>
    </View>
  );
};

type ConnectedProps = Omit<HeaderTitleProps, 'renderBefore'> & { titleId?: string };

/** Finds the title among the labels of the surrounding scene. */
export const HeaderTitleConnected = ({ title, titleId, ...titleProps }: ConnectedProps) => {
  const { labels } = useLabelProvider();
  return <HeaderTitle {...titleProps} title={title || (titleId ? (labels[titleId] ?? '') : '')} />;
};

/** The navigator draws it outside the scene, so it names the scene whose labels it reads. */
export const HeaderTitleN5 = ({
  sceneType,
  id,
  ...titleProps
}: ConnectedProps & { sceneType: string; id?: string }) => (
  <NavigationContextConnect sceneType={sceneType} id={id}>
    <HeaderTitleConnected {...titleProps} />
  </NavigationContextConnect>
);

const styles = StyleSheet.create({
  box: { height: NAVIGATION_BAR_HEIGHT, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  subtitle: { textAlign: 'center' },
});
