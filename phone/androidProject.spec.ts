import { readFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';
import { AndroidConfig } from 'expo/config-plugins';
import { allOf, generateProject, read } from './androidProject';

// What the outside services' own archives add can't be read here.
test('the Android project asks for no more than what is written here', async () => {
  test.setTimeout(120_000);
  const project = generateProject({ APP_LINK_HOSTS: 'links.example,join.example' });

  expect(await allOf('uses-permission', project)).toEqual([
    'android.permission.ACCESS_NETWORK_STATE',
    'android.permission.ACCESS_WIFI_STATE',
    'android.permission.INTERNET',
    'android.permission.POST_NOTIFICATIONS',
    'android.permission.VIBRATE',
    // Up to Android 12 alone, to save pictures.
    'android.permission.WRITE_EXTERNAL_STORAGE',
    // By it the attribution service tells installations apart.
    'com.google.android.gms.permission.AD_ID',
  ]);
  expect(await allOf('service', project)).toEqual([
    // Stands behind our own, which takes the pushes; the photo picker; session recordings.
    '.service.ExpoFirebaseMessagingService',
    'com.google.android.gms.metadata.ModuleDependencies',
    'com.uxcam.service.HttpPostService',
    'zavlo.Pushes',
  ]);
  expect(await allOf('receiver', project)).toEqual(['.service.NotificationsService']);

  // The system gives each push to one service: the campaigns' own must not come first.
  expect(read(project, 'app/src/main/AndroidManifest.xml')).toMatch(/CustomerIOFirebaseMessagingService" tools:node="remove"/);
  expect(read(project, 'app/src/main/AndroidManifest.xml')).toMatch(/default_notification_channel_id" android:value="news"/);

  const { manifest } = await AndroidConfig.Manifest.readAndroidManifestAsync(`${project}/app/src/main/AndroidManifest.xml`);
  const { $: application, activity } = manifest.application![0]!;
  // Libraries' rules for both must not stop the build.
  expect(application).toMatchObject({
    'android:allowBackup': 'false',
    'android:usesCleartextTraffic': 'false',
    'tools:replace': 'android:allowBackup,android:usesCleartextTraffic',
  });
  const links = activity![0]!['intent-filter']!.flatMap(({ data = [] }) => data.map(({ $ }) => `${$['android:scheme']}://${$['android:host'] ?? ''}`));
  // Google comes back to the app's own id.
  expect(links).toEqual(['zavlo://', 'com.example.app://', 'https://links.example', 'https://join.example']);

  // Before anything sends: else a sale is sent twice when the connection breaks before its answer.
  expect(read(project, 'app/src/main/java/com/example/app/MainApplication.kt')).toMatch(/zavlo\.Requests\.prepare\(this\)\s+loadReactNative\(this\)/);
  expect(read(project, 'app/src/main/java/zavlo/Requests.java')).toMatch(/boolean isOneShot\(\) \{\s+return true;/);
  expect(read(project, 'app/src/main/java/com/example/app/MainActivity.kt')).toContain('setIntent(intent)');
  const release = read(project, 'app/build.gradle').split('buildTypes')[1]!.split(' release {')[1]!;
  expect(release).toMatch(/^\s*(\/\/.*\s*)*signingConfig System\.getenv\('ANDROID_KEYSTORE'\) \? signingConfigs\.release/);
});

test('the fonts are in the package once: the script brings none along', () => {
  expect(readFileSync('dist/phone/metadata.json', 'utf8')).not.toContain('"ttf"');
});
