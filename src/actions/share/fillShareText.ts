import { table } from '#/lib/table.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** Fills the places of the operator's texts for sharing, such as `#url#`. Those without a value stay. */
export function fillShareText(text: string, values: Record<string, string>): string {
  const { shareConfig, config } = appGlobals
  const places: Record<string, string> = table({
    url: shareConfig.share,
    APPNAME: config.appInfo.appName,
    ...values,
  })
  return text.replace(/#(\w+)#/g, (place, name) => places[name] ?? place)
}
