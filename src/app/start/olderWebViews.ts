/** What web views from Chromium 99 on need beside today's. It comes before all else. */
import './laterFunctions.ts'
import './containerSizes.ts'
import './growingFields.ts'
