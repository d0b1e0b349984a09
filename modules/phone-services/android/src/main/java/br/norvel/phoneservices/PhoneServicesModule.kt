package br.norvel.phoneservices

import android.content.Context
import android.content.Intent
import android.os.BatteryManager
import android.os.Build
import android.telephony.TelephonyManager
import android.webkit.WebSettings
import androidx.core.content.FileProvider
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

/** What the phone tells about itself and no module of Expo's asks for. */
class PhoneServicesModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("PhoneServices")

    Function("hasNotch") {
      Build.VERSION.SDK_INT >= Build.VERSION_CODES.P &&
        appContext.currentActivity?.window?.decorView?.rootWindowInsets?.displayCutout != null
    }

    AsyncFunction("userAgent") { WebSettings.getDefaultUserAgent(context) }

    // From 0 to 1.
    AsyncFunction("batteryLevel") {
      val battery = context.getSystemService(Context.BATTERY_SERVICE) as BatteryManager
      battery.getIntProperty(BatteryManager.BATTERY_PROPERTY_CAPACITY) / 100.0
    }

    AsyncFunction("carrier") {
      val telephony = context.getSystemService(Context.TELEPHONY_SERVICE) as TelephonyManager
      telephony.networkOperatorName
    }

    // Opens a file in the app that the person chooses. The provider is the one of react-native-blob-util.
    AsyncFunction("chooseApp") { path: String, type: String ->
      val file = FileProvider.getUriForFile(context, "${context.packageName}.provider", File(path))
      val view = Intent(Intent.ACTION_VIEW)
        .setDataAndType(file, type)
        .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
      appContext.throwingActivity.startActivity(Intent.createChooser(view, null))
    }
  }
}
