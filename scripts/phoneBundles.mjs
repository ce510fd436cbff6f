// Builds the app for the phones, down to the byte code that they run, so that every phone variant
// is proved to resolve and to compile. Needs 4 GB of memory, hence no part of npm test. Then makes the
// projects for Xcode and Android Studio, as for a bank.
// usage: node scripts/run.mjs scripts/phoneBundles.mjs
import { copyFile, glob, mkdtemp, readFile, rm, symlink } from 'node:fs/promises';
import os from 'node:os';
import path from 'node:path';
import { exportEnvironment } from './lib/buildWeb.mjs';
import { oneCheck } from './lib/checks.mjs';
import { root, runTool, tools } from './lib/project.mjs';
import { runChecks } from './lib/report.mjs';

const folder = path.join(root, 'dist/phones');

await rm(folder, { recursive: true, force: true });
const bundles = runTool(
  tools.expo,
  ['export', '--platform', 'ios', '--platform', 'android', '--output-dir', folder],
  { env: exportEnvironment },
);

const checkByteCode = async (platform) => {
  const { ok, output } = await bundles;
  const files = await Array.fromAsync(glob(`_expo/static/js/${platform}/*.hbc`, { cwd: folder }));
  return oneCheck(ok && files.length > 0, output);
};

const bank = {
  APP_DISPLAY_NAME: 'Fjord Bank',
  APP_BUNDLE_IDENTIFIER: 'invalid.fjord',
  BANK_APP_VERSION: '4.2.0',
  URL_SCHEME: 'fjordbank',
  APPLE_ASSOCIATED_DOMAIN: 'ios.fjord.invalid',
  ANDROID_APP_LINKS_DOMAIN: 'android.fjord.invalid',
};

/** The files that the projects must have, and what must stand in them. */
const expectedTexts = {
  'ios/FjordBank.xcodeproj/project.pbxproj': ['PRODUCT_BUNDLE_IDENTIFIER = "invalid.fjord"'],
  'ios/FjordBank/FjordBank.entitlements': ['applinks:ios.fjord.invalid'],
  'ios/FjordBank/Images.xcassets/AppIcon.appiconset/App-Icon-1024x1024@1x.png': [],
  'ios/FjordBank/Info.plist': [
    '<string>Fjord Bank</string>',
    '<string>4.2.0</string>',
    '<string>fjordbank</string>',
    'NSCameraUsageDescription',
    'NSFaceIDUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
  ],
  'ios/FjordBank/Supporting/da.lproj/InfoPlist.strings': ['NSCameraUsageDescription'],
  'android/app/build.gradle': ["applicationId 'invalid.fjord'", 'versionName "4.2.0"'],
  'android/app/src/main/AndroidManifest.xml': [
    'android:allowBackup="false"',
    'android:host="android.fjord.invalid"',
    'android:scheme="fjordbank"',
    'messaging.default_notification_icon"',
    'android.permission.CAMERA"/>',
    'android.permission.RECORD_AUDIO" tools:node="remove"',
  ],
  'android/app/src/main/java/invalid/fjord/MainActivity.kt': ['intent.data = null', 'setIntent('],
  'android/app/src/main/res/drawable-mdpi/notification_icon.png': [],
  'android/app/src/main/res/mipmap-anydpi-v26/ic_launcher.xml': [],
  'android/app/src/main/res/values/strings.xml': ['Fjord Bank'],
  'android/app/src/main/res/values/styles.xml': ['windowBackground">@color/'],
};

/** In a folder of their own: developers may have built such projects beside the sources. */
const checkProjects = async () => {
  const projects = await mkdtemp(path.join(os.tmpdir(), 'phone-projects-'));
  await copyFile(path.join(root, 'package.json'), path.join(projects, 'package.json'));
  for (const name of ['app.config.js', 'app.json', 'assets', 'node_modules', 'scripts']) {
    await symlink(path.join(root, name), path.join(projects, name));
  }
  const { ok, output } = await runTool(tools.expo, ['prebuild', '--no-install', projects], {
    env: { ...exportEnvironment, BUILD_ENVIRONMENT: JSON.stringify(bank) },
  });
  if (!ok) {
    return oneCheck(false, output);
  }
  const missing = await Promise.all(
    Object.entries(expectedTexts).map(async ([file, texts]) => {
      const content = await readFile(path.join(projects, file), 'latin1');
      return texts.filter((text) => !content.includes(text)).map((text) => `${file}: no ${text}`);
    }),
  );
  await rm(projects, { recursive: true });
  return oneCheck(missing.flat().length === 0, missing.flat().join('\n'));
};

await runChecks([
  ['iOS bundle', () => checkByteCode('ios')],
  ['Android bundle', () => checkByteCode('android')],
  ['projects for Xcode and Android Studio', checkProjects],
]);
