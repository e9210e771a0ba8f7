const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Android 16 turns the app on tablets and unfolded phones unless it asks to stay upright there, too. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    application.property = [...(application.property ?? []), { $: { 'android:name': name, 'android:value': 'true' } }];
    return mod;
  });
