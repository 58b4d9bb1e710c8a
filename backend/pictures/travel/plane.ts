/*
 * Builds the whole picture as one string of SVG markup, with the cloud scene first and a tilted
 * group holding the aircraft after it. Inside the group the parts are joined in painting order, so
 * a later path covers an earlier one. The base colours come from the stage, and the shades for
 * shadow and shine are derived from them with darken and lighten.
 */
import { aboveTheClouds } from '../shared/clouds'
import { darken, lighten } from '../shared/color'
import { type Stage } from '../shared/stage'
import { ellipse, group, path, stroke } from '../shared/svg'
import { glassPaint } from '../shared/windows'

/** An airliner above the clouds. */
export function plane(stage: Stage): string {
  return aboveTheClouds(stage) + group(airliner(stage), { transform: 'translate(0-60)rotate(-8)' })
}

/**
 * The far wing is painted before the body, which hides its root, and the near wing almost last, so
 * that it lies over the body. Moving a path in this chain changes what is in front.
 */
function airliner(stage: Stage): string {
  const white = stage.tone('#fffdf8')
  const teal = stage.tone('#2f9d95')
  const coral = stage.tone('#ef8f7c')
  const wing = stage.across(darken(white, 0.06), darken(white, 0.2))
  return (
    path('M60-28L8-96H-22L-4-28z', darken(white, 0.22)) +
    path('M-196-22L-252-112H-292L-268-14z', stage.across(teal, darken(teal, 0.12))) +
    path('M-230-76L-252-112H-292L-283-76z', coral) +
    path(
      'M-302-12Q-250-30-170-30H214Q262-28 284-6Q292 4 280 12Q258 26 206 26H-150Q-240 20-302-12z',
      stage.down(lighten(white, 0.5), white, darken(white, 0.18)),
    ) +
    path('M-262 4Q-120 14 40 12T286 6Q282 12 280 12Q258 26 206 26H-150Q-210 22-262 4z', teal) +
    path('M240-20Q262-14 274-2H248Q238-6 234-20z', glassPaint(stage)) +
    stroke('M-186-9H210', glassPaint(stage), 8, { 'stroke-dasharray': '5.500 7' }) +
    path('M-268-12L-318-34H-296L-222-12z', darken(white, 0.14)) +
    path(ellipse(-6, 44, 36, 13), darken(teal, 0.1)) +
    path(ellipse(24, 44, 7, 12), darken(white, 0.5)) +
    path('M76 10L-96 78H-126L-40 10z', wing) +
    path('M-70 68L-96 78H-126L-113 68z', coral)
  )
}
