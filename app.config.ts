// Expo's loader reads this file only; the ones that it imports are TypeScript too.
import 'tsx/cjs';

import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

import { getDynamicAppConfig } from './src/utils/environment/get-dynamic-app-config';
import { readDeploymentSettings } from './tools/deployment-settings';
import { serviceAddresses } from './tools/service-addresses';

/**
 * A build is made for one region and one environment. Both, and everything else that differs
 * between deployments, come from the environment of the build (see "Pointing a build at real
 * services" in the README).
 */
const region = (process.env.VELKARO_REGION ?? 'US').toUpperCase();
const environment = (process.env.VELKARO_ENV ?? 'dev').toLowerCase();
const version = '8.0.0';
const allowEnvPicker = process.env.VELKARO_ALLOW_ENV_PICKER === '1';
const deploymentSettings = readDeploymentSettings(process.env.VELKARO_SETTINGS);

const table = getDynamicAppConfig(region, environment, deploymentSettings);
const packages: Record<string, string | undefined> = table.bundleIdentifiers?.android ?? {};
/** Links to these open the app in place of the browser. */
const linkHosts = new Set([
  table.androidIntentFilterUltimateHost,
  ...(table.associatedDomains ?? []),
  ...(table.branchDomains ?? []),
]);

const config: ExpoConfig = {
  name: 'Velkaro',
  slug: 'velkaro-app',
  version,
  scheme: 'velkaro',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/app/icon.png',
  android: {
    // Canada has no package for staging.
    package: packages[environment] ?? packages.dev,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [...linkHosts].map((host) => ({ scheme: 'https', host })),
      },
    ],
    // Without it, the motion sensors' package reads them half as often as campaign pages expect.
    permissions: ['android.permission.HIGH_SAMPLING_RATE_SENSORS'],
    // The motion sensors' package counts steps too, which needs it; the app doesn't.
    blockedPermissions: ['android.permission.ACTIVITY_RECOGNITION'],
    adaptiveIcon: {
      foregroundImage: './src/assets/app/icon-foreground.png',
      backgroundColor: '#D62300',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  plugins: [
    ['expo-router', { root: './src/app', sitemap: false }],
    [
      'expo-splash-screen',
      { image: './src/assets/app/splash.png', backgroundColor: '#F8F1E7', imageWidth: 200 },
    ],
    ['expo-camera', { recordAudioAndroid: false, barcodeScannerEnabled: false }],
    ['react-native-maps', { androidGoogleMapsApiKey: table.apiKeys.googleMaps }],
  ],
  experiments: { typedRoutes: false, reactCompiler: true },
  runtimeVersion: version,
  extra: {
    ...table,
    allowEnvPicker,
    // Only a build that can change its environment needs the settings of the others.
    deploymentSettings: allowEnvPicker ? deploymentSettings : {},
    minDevLogLevel: process.env.VELKARO_MIN_LOG_LEVEL ?? 'info',
    revisionId: process.env.VELKARO_REVISION ?? '',
    disableDevTraceLogging: true,
    serviceAddresses: {
      ...(deploymentSettings[`${region}-${environment}`]?.serviceAddresses as object | undefined),
      ...serviceAddresses(process.env.VELKARO_SERVICES_URL),
    },
  },
};

/** Android 10 lets an app add to the public download folder only if it asks for the older rules. */
const withDownloads = withAndroidManifest(config, (built) => {
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(built.modResults);
  application.$['android:requestLegacyExternalStorage'] = 'true';
  return built;
});

/**
 * Android ends an app in the background when it needs the room. It then starts it again with the link
 * that opened it the first time, which was followed long ago. A link that the guest has tapped now
 * comes right after that, before any script runs that could hear of it.
 */
const FORGET_OLD_LINK = `
    val isFromRecents = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecents) intent.data = null`;
const KEEP_EARLY_LINK = `
  override fun onNewIntent(intent: android.content.Intent) {
    if (!window.decorView.isAttachedToWindow) setIntent(intent)
    super.onNewIntent(intent)
  }`;

/** Adds Kotlin to a file of the Android project, beside the line that the anchor finds. */
const adderTo =
  (file: { contents: string }) => (tag: string, newSrc: string, anchor: RegExp, offset: number) => {
    const src = file.contents;
    const merged = CodeGenerator.mergeContents({ src, newSrc, tag, anchor, offset, comment: '//' });
    file.contents = merged.contents;
  };

const withTappedLinks = withMainActivity(withDownloads, (built) => {
  const add = adderTo(built.modResults);
  add('forget-old-link', FORGET_OLD_LINK, /super\.onCreate\(null\)/, 0);
  add('keep-early-link', KEEP_EARLY_LINK, /^class MainActivity/, 1);
  return built;
});

/**
 * When a connection breaks, as on the way out of a Wi-Fi, the phone's HTTP client sends by itself once
 * more what it had sent already. A gift card would be loaded twice, and the guest's card charged for
 * both. Of a gift card that is merged into the guest's own, the second try would be refused, and the
 * guest read that it wasn't taken. The app finds out what became of both; all else may come twice.
 *
 * The client learns only by sending that the other end has closed an idle connection, so these two get
 * a new one.
 */
const SEND_ONCE = `
  private fun sendGiftCardChangesOnce(request: okhttp3.Request, connections: okhttp3.ConnectionPool): okhttp3.Request {
    val body = request.body
    val name = request.url.queryParameter("operationName")
    if (body == null || (name != "PrepaidsReload" && name != "mergePrepaid")) return request
    connections.evictAll()
    val once = object : okhttp3.RequestBody() {
      override fun contentType() = body.contentType()
      override fun contentLength() = body.contentLength()
      override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
      override fun isOneShot() = true
    }
    return request.newBuilder().method(request.method, once).build()
  }`;
/**
 * Its clients share one cache: several in the same folder would spoil each other.
 *
 * They ask the other end for a sign of life. A phone may lose a connection without hearing of it, as to
 * a Wi-Fi that leads nowhere any more, and all requests to a host share one: unasked, they would wait on
 * the dead one for a quarter of an hour. More often would be too much for a bad line: the sign comes
 * after what is on its way, which may be a whole menu.
 */
const SET_HTTP_CLIENT = `
    val cache = okhttp3.Cache(java.io.File(cacheDir, "http-cache"), 50_000_000)
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      val connections = okhttp3.ConnectionPool()
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
        .cache(cache)
        .connectionPool(connections)
        .addInterceptor { chain -> chain.proceed(sendGiftCardChangesOnce(chain.request(), connections)) }
        .pingInterval(1, java.util.concurrent.TimeUnit.MINUTES)
        .build()
    }`;

export default withMainApplication(withTappedLinks, (built) => {
  const add = adderTo(built.modResults);
  add('send-once', SEND_ONCE, /^class MainApplication/, 1);
  add('set-http-client', SET_HTTP_CLIENT, /super\.onCreate\(\)/, 1);
  return built;
});
