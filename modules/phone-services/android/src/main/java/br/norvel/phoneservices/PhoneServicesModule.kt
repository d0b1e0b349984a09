package br.norvel.phoneservices

import android.content.Context
import android.os.BatteryManager
import android.os.Build
import android.telephony.TelephonyManager
import android.webkit.CookieManager
import android.webkit.WebSettings
import android.webkit.WebStorage
import com.facebook.react.modules.network.NetworkingModule
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class PhoneServicesModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("PhoneServices")

    OnCreate {
      NetworkingModule.setCustomClientBuilder { it.addInterceptor(SentOnce) }
    }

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

    AsyncFunction("clearWebData") {
      CookieManager.getInstance().apply {
        removeAllCookies(null)
        flush()
      }
      WebStorage.getInstance().deleteAllData()
    }.runOnQueue(Queues.MAIN)
  }
}
