import { createLazyComponent } from '~/ui/components/loading/createLazyComponent';
import { keepTrying } from '~/ui/components/loading/keepTrying';
import { KillSwitchRenderer } from './KillSwitchRenderer';

const loadNotices = () => keepTrying(() => import('./killSwitchNotices'));

const Killed = createLazyComponent(async () => (await loadNotices()).Killed);
const Suspended = createLazyComponent(async () => (await loadNotices()).Suspended);

/** Covers the app when the bank has stopped this version of it. */
export const KillSwitchOverlay = () => <KillSwitchRenderer Killed={Killed} Suspended={Suspended} />;
