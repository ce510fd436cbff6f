/*
 * Shows SpotContentAction tiles with a range of notification counters, then Spot cards in several
 * combinations of content and buttons. The tiles come from a data list, while the cards are
 * written out one by one, each supplying its body through a renderContent callback. Tiles and
 * buttons share one handler, doNothing.
 */
import { StyleSheet } from 'react-native';
import { SpotContentAction } from '~/ui/components/badges/SpotContentAction';
import { Spot } from '~/ui/components/spot/Spot';
import { SpotContentLarge } from '~/ui/components/spot/SpotContentLarge';
import { SpotContentTitleIcon } from '~/ui/components/spot/SpotContentTitleIcon';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

/**
 * Counters cover 0, one to three digits and undefined, and the last two tiles are disabled. React
 * keys join icon and counter, such as envelopeLetter0 and envelopeLetter10, so a repeated icon
 * needs a different counter.
 */
const tiles = [
  { icon: 'envelopeLetter', notificationCounter: 0 },
  { icon: 'moneyCheckmark', notificationCounter: 2 },
  { icon: 'envelopeLetter', notificationCounter: 10 },
  { icon: 'moneyCheckmark', notificationCounter: 645 },
  { icon: 'documentsPen', notificationCounter: 10, disabled: true },
  { icon: 'notification', notificationCounter: undefined, disabled: true },
] as const;

/**
 * Shared by the Spots that have buttons: three get both actions, one gets only approve, and the
 * last gets no buttons prop at all.
 */
const approve = { title: 'Approve', onPress: doNothing };
const reject = { title: 'Reject', onPress: doNothing };

const savedTitle = 'Overførselsen er gemt og ligger klar til godkendelse i';
const body =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit sed do eiusmod. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi. ';

export const UICatalogSpots = () => (
  <CatalogPage>
    <UICatalogSection text="SpotContentAction" style={styles.tiles}>
      {tiles.map((tile) => (
        <SpotContentAction
          key={tile.icon + tile.notificationCounter}
          {...tile}
          title={tile.icon}
          onPress={doNothing}
        />
      ))}
    </UICatalogSection>
    <UICatalogSection text="Spot">
      <Spot
        renderContent={() => (
          <SpotContentLarge title="Vi behandler regningen" body={body} icon="bell" />
        )}
        buttons={[approve, reject]}
      />
      <Spot
        renderContent={() => <SpotContentLarge title={savedTitle} icon="bell" />}
        buttons={[approve, reject]}
      />
      <Spot
        renderContent={() => <SpotContentTitleIcon title={savedTitle} icon="bell" />}
        buttons={[approve, reject]}
      />
      <Spot
        renderContent={() => <SpotContentTitleIcon title={savedTitle} icon="faceId" />}
        buttons={[approve]}
      />
      <Spot
        renderContent={() => (
          <SpotContentTitleIcon title={savedTitle} icon="fingerprint" style={styles.last} />
        )}
      />
    </UICatalogSection>
  </CatalogPage>
);

/**
 * The tiles style wraps, so tiles that do not fit continue on the next row; last adds space at the
 * bottom of the Spot without buttons.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  last: { paddingBottom: 60 },
});
