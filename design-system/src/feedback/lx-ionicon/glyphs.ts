/** The characters of all icons in the two icon fonts, by CSS class. */
export const GLYPHS = new Map<string, string>();

// The names of each set are in the order of their character codes. A number skips that many codes.
addSet(
  'icon lx-i-',
  0xe900,
  `
    e02-my-agent-icon-w f01-adjust-contract-r f02-open-claims-w f09-edit f11-search-r f22-callback f24-find-agent-w f36-policy-documents-r
    g01-ask-question-r g01-ask-question-w g15-appointment g19-flow-item-process-is-blocked-r g22-question-mark-circle
    g25-esclamation-mark-rounded-pos-r g54-info-outline-r g73-clock info-outline-red 2 right-arrow 3 mic-outline mic funnel-outline
    double-arrow-forward double-arrow-backward arrow-dropleft-circle arrow-dropright-circle locked`,
);
// The first names get 0xf100 to 0xf104, ending with `alert`; the 1 skips 0xf105, so
// `american-football` gets 0xf106. To name a skipped code, lower the number by one: a name put
// right after `woman` turns 342 into 341, and one further inside splits the rest into two numbers
// around it. To drop a name, put a 1 in its place. Otherwise all later icons in the set show the
// wrong character.
addSet(
  'ion-ios-',
  0xf100,
  `
    add-circle-outline add-circle add hourglass alert 1 american-football 1 aperture 1 apps 1 appstore 1 archive 1 arrow-dropdown 1
    arrow-dropleft play-circle arrow-dropright tv arrow-dropup arrow-round-back arrow-round-down arrow-round-forward arrow-round-up attach
    volume-high backspace volume-low basket battery-charging battery-dead battery-full 1 beaker arrow-dropdown-circle beer bicycle
    bluetooth arrow-dropleft-circle boat arrow-dropright-circle bonfire arrow-dropup-circle bookmark flash-off bowtie 1 brush
    notifications-outline bug refresh-circle build airplane bulb bed bus 1 cafe cellular call heart-dislike car flashlight card list-box
    cash mail-unread chatbubbles checkbox-outline checkbox checkmark-circle-outline checkmark-circle rocket clipboard close-circle-outline
    close-circle today 2 cloud-circle 1 cloud-done code-download code-working code 1 color-fill 1 color-palette square-outline compass 1
    construct 1 contacts contract contrast 1 create 2 cube 1 cut 1 desktop 1 disc 1 document done-all 1 easel 1 egg 1 exit expand 1
    eye-off female finger-print 1 flash 1 folder-open 1 funnel git-branch git-commit git-compare git-merge git-network git-pull-request
    journal globe wallet grid 1 hammer 1 hand gift happy 1 headset 1 help-buoy help-circle-outline help-circle 1 ice-cream heart-empty
    image heart-half images information-circle-outline information-circle 2 business 1 jet save key laptop 1 leaf fitness 2 locate 1 lock
    log-in log-out 1 magnet 1 mail-open 1 mail male 1 man 1 map 1 medal 1 megaphone 1 menu 2 microphone 1 more 2 move 5 notifications-off
    1 notifications 1 nuclear 1 open 1 options 1 outlet 1 paper-plane 1 partly-sunny 1 person-add phone-landscape phone-portrait 1 pin 1
    pizza 3 planet 1 podium 1 power 1 print 1 qr-scanner 1 quote radio-button-off radio-button-on 1 radio remove-circle-outline
    remove-circle remove reorder repeat resize 1 restaurant return-left return-right 1 ribbon 1 sad 1 school 2 send 2 share-alt 1 share 1
    shirt 1 skip-backward 1 skip-forward snow 1 square 1 stats 1 subway swap 1 switch sync tablet-landscape 6 link 35 tablet-portrait 1
    text 1 thermometer 1 thumbs-down 1 thumbs-up 1 train transgender trending-down trending-up 1 trophy 1 umbrella 1 unlock 1 volume-mute
    volume-off 1 walk 1 warning watch 1 water 1 wifi 1 wine 1 woman 342 alarm 1 albums 3 analytics arrow-back arrow-down arrow-forward 6
    arrow-up 1 at 1 barcode 1 baseball 1 basketball 3 body 3 book 1 bookmarks 3 briefcase 1 browsers 1 calculator 1 calendar 1 camera 1
    cart 1 chatboxes 4 checkmark 3 clock 2 close 1 cloud-download cloud-outline 1 cloud-upload cloud 1 cloudy-night 1 cloudy 1 cog 1
    color-filter 1 color-wand 3 contact 1 copy 1 crop 1 download 4 eye 1 fastforward 1 filing 1 film 1 flag 1 flame 1 flask 1 flower 1
    folder 1 football 7 glasses 3 heart 2 help 1 home 1 infinite 2 information 2 keypad 3 list 7 medical 1 medkit mic-off 1 mic 6 moon 2
    musical-note musical-notes 1 navigate 1 nutrition 1 paper 5 pause 1 paw 1 people 1 person 3 photos 1 pie 1 pint 1 play 4 pricetag 1
    pricetags 3 pulse 1 rainy 1 recording 1 redo 2 refresh 2 reverse-camera 1 rewind 1 rose 1 search 1 settings 1 shuffle 6 speedometer
    star-half star-outline star 1 stopwatch 1 sunny 3 tennisball 1 thunderstorm 1 time 1 timer 3 trash 1 undo 5 videocam`,
);
// This set starts at the same code as `ion-ios-` and fills gaps in it: 17 skips to 0xf111 for
// `hourglass`, a code that the other set passes over between `arrow-dropdown` and
// `arrow-dropleft`. The next 17 counts from 0xf112, so `volume-high` gets 0xf123. The order
// follows the font, not the alphabet, so sorting the names would break the mapping. The same icon
// name may stand in both sets because the prefix keeps the keys apart.
addSet(
  'ion-md-',
  0xf100,
  `
    17 hourglass 17 volume-high 13 volume-low 38 add-circle-outline 1 airplane 5 bed 3 cellular 1 close-circle-outline heart-dislike 1
    flash-off 1 flashlight 1 help-circle-outline 1 information-circle-outline 2 mail-unread 1 play-circle 1 remove-circle-outline 2 rocket
    3 today 1 tv 13 journal 1 wallet 9 gift 7 heart-empty heart-half 1 business 4 save 2 fitness 28 more 94 refresh-circle 5 link 67
    add-circle add alarm albums alert american-football analytics aperture apps appstore archive arrow-back arrow-down
    arrow-dropdown-circle arrow-dropdown arrow-dropleft-circle arrow-dropleft arrow-dropright-circle arrow-dropright arrow-dropup-circle
    arrow-dropup arrow-forward arrow-round-back arrow-round-down arrow-round-forward arrow-round-up arrow-up at attach backspace barcode
    baseball basket basketball battery-charging battery-dead battery-full beaker beer bicycle bluetooth boat body bonfire book bookmark
    bookmarks bowtie briefcase browsers brush bug build bulb bus cafe calculator calendar call camera 4 car card cart cash chatboxes
    chatbubbles checkbox-outline checkbox checkmark-circle-outline checkmark-circle checkmark clipboard clock close-circle close 1
    cloud-circle cloud-done 2 cloud-download cloud-outline cloud-upload cloud cloudy-night cloudy code-download code-working code cog
    color-fill color-filter color-palette color-wand compass construct contact contacts contract contrast copy create crop cube cut
    desktop disc document done-all download easel egg exit expand eye-off eye fastforward female filing film finger-print flag flame flash
    flask flower folder-open folder football funnel 2 git-branch git-commit git-compare git-merge git-network git-pull-request glasses
    globe grid hammer hand happy headset 1 heart help-buoy help-circle help home ice-cream image images infinite information-circle
    information 2 jet key keypad laptop leaf list-box list locate lock log-in log-out magnet mail-open mail male man map medal medical
    medkit megaphone menu mic-off mic microphone moon 2 move musical-note musical-notes navigate 1 notifications-off notifications-outline
    notifications nuclear nutrition open options outlet paper-plane paper partly-sunny pause paw people person-add person phone-landscape
    phone-portrait photos pie pin pint 8 pizza 1 planet play podium power pricetag pricetags print pulse qr-scanner quote radio-button-off
    radio-button-on radio rainy recording redo refresh remove-circle remove reorder repeat resize restaurant return-left return-right
    reverse-camera rewind ribbon rose sad school search send settings share-alt share shirt shuffle skip-backward skip-forward snow
    speedometer square-outline square star-half star-outline star stats stopwatch subway sunny swap switch sync tablet-landscape
    tablet-portrait tennisball text thermometer thumbs-down thumbs-up thunderstorm time timer train transgender trash trending-down
    trending-up trophy umbrella undo unlock videocam 1 volume-mute volume-off 1 walk warning watch water wifi wine woman`,
);
// The logos lie in further gaps of the same range: 5 leads to 0xf105 for `closed-captioning`,
// between `alert` and `american-football` of `ion-ios-`, and the single skips after it give 0xf107
// to `flickr` and so on up to 0xf10f for `xing`. From 0xf110, 43 then leads to 0xf13b for
// `game-controller-a`.
addSet(
  'ion-logo-',
  0xf100,
  `
    5 closed-captioning 1 flickr 1 no-smoking 1 slack 1 vk 1 xing 43 game-controller-a 20 ionic ionitron 1 model-s 10 polymer 34
    game-controller-b 17 bitbucket 1 npm 143 android 1 angular 1 apple 1 bitcoin 1 buffer 1 chrome codepen css3 designernews dribbble
    dropbox euro facebook foursquare freebsd-devil github google googleplus hackernews html5 instagram javascript linkedin markdown nodejs
    octocat pinterest playstation python reddit rss sass skype snapchat steam tumblr 96 tux twitch twitter usd 18 vimeo whatsapp 105
    windows wordpress 27 xbox yahoo yen youtube`,
);

/**
 * Adds one set to `GLYPHS`, with `code` as a running position that is local to the call, so the
 * sets do not depend on each other's order. The calls above work because a function declaration is
 * hoisted; as a `const` arrow function in this place it would throw when the module loads.
 * `GLYPHS` itself must stay above the calls for the same reason. A name listed twice in a set
 * would keep its last code.
 */
function addSet(prefix: string, code: number, names: string) {
  // Any run of spaces or line breaks separates entries, so the lists can be wrapped anywhere, even
  // between a name and its number. `trim` is needed because each list starts with a line break:
  // the split would otherwise yield an empty first entry, which would be stored under the bare
  // prefix and push all names up by one code.
  for (const name of names.trim().split(/\s+/)) {
    // `Number` gives NaN for a name, which is falsy, so the entry goes to the `else` branch; an
    // icon whose whole name is a number can therefore not be listed. The code has already moved
    // past the last name when a number is added: in the first set, `right-arrow` has 0xe913, the 3
    // skips 0xe914 to 0xe916, and `mic-outline` gets 0xe917. `String.fromCharCode` keeps only 16
    // bits, so codes must not exceed 0xffff.
    if (Number(name)) code += Number(name);
    else GLYPHS.set(prefix + name, String.fromCharCode(code++));
  }
}
