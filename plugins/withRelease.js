const fs = require('fs');
const path = require('path');
const {withAppBuildGradle, withDangerousMod, withGradleProperties} = require('expo/config-plugins');

// With the template's 512 MB for class metadata (metaspace) the release build runs out of memory.
const MEMORY = {type: 'property', key: 'org.gradle.jvmargs', value: '-Xmx4g -XX:MaxMetaspaceSize=1g'};

// Reads the passwords from the environment, because every user of the machine can read the command line.
const SIGNING = `
if (System.getenv('NORVEL_KEYSTORE')) {
    android {
        signingConfigs {
            release {
                storeFile file(System.getenv('NORVEL_KEYSTORE'))
                storePassword System.getenv('NORVEL_KEYSTORE_PASSWORD')
                keyAlias System.getenv('NORVEL_KEY')
                keyPassword System.getenv('NORVEL_KEY_PASSWORD')
            }
        }
        buildTypes {
            release {
                signingConfig signingConfigs.release
            }
        }
    }
}
`;

const withMemory = config =>
  withGradleProperties(config, mod => {
    mod.modResults = [...mod.modResults.filter(({key}) => key !== MEMORY.key), MEMORY];
    return mod;
  });

const withSigning = config =>
  withAppBuildGradle(config, mod => {
    mod.modResults.contents += `\n${SIGNING}`;
    return mod;
  });

const withRules = config =>
  withDangerousMod(config, [
    'android',
    mod => {
      const rules = fs.readFileSync(path.join(__dirname, 'proguard-rules.pro'));
      fs.appendFileSync(path.join(mod.modRequest.platformProjectRoot, 'app/proguard-rules.pro'), rules);
      return mod;
    },
  ]);

module.exports = config => withRules(withSigning(withMemory(config)));
