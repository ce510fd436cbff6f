import 'expo';
import 'react-native-gesture-handler';
import '~/platform/crypto/randomBytes';
import { registerApplication } from '~/platform/application/registerApplication';
import { chooseColors } from './root/chooseColors';

const start = async () => {
  chooseColors();
  // Style sheets take their colours when their module loads, so the rest loads after the choice.
  const [{ CatalogApplication }, { followAddress }] = await Promise.all([
    import('./root/CatalogApplication'),
    import('./root/catalogAddress'),
  ]);
  registerApplication('VYX', CatalogApplication);
  followAddress();
};

void start();
